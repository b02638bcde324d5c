import { CategoryList } from './CategoryList';

export default function Coverage() {
  return <CategoryList />;
}
