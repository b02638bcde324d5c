import { useSelector } from 'react-redux';
import { member } from '@/member/plan/olderMember';
import { CategoryList } from './CategoryList';

/** For members on the older platform, whose requests must name the contract. */
export default function Coverage() {
  const contract = useSelector((root: object) => member.read(root).defaultContract);
  return <CategoryList contractId={contract?.contractID} />;
}
