import { FindCareHost, type FindCareParams } from './FindCareHost';

export default function FindCareContainer(params: FindCareParams) {
  return <FindCareHost {...params} />;
}
