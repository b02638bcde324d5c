import { useTexts } from '@/member/texts';
import { FormPage } from './forms/FormPage';

export default function SubmitAppeal() {
  const { fileAnAppeal, fileAnAppealText, fileAnAppealSteps } = useTexts('appeals');
  return (
    <FormPage
      form="appeal"
      file="AppealForm"
      title={fileAnAppeal}
      text={fileAnAppealText}
      steps={fileAnAppealSteps}
    />
  );
}
