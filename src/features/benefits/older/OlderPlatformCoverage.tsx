import { useSelector } from 'react-redux';
import { member } from '@/member/plan/olderMember';
import { CategoryList } from './CategoryList';

/** The benefits of members off the digital platform, who have to name their contract. */
export default function Coverage() {
  const contract = useSelector((root: object) => member.read(root).defaultContract);
  return <CategoryList contractId={contract?.contractID} />;
}
