import { PdfViewPage } from '@/components/files/PdfViewPage';
import { AppHeader } from '@/components/page/AppHeader';

/** The plan's paper about teeth, to read and to save. */
export default function DentalBenefitsDetails({ address }: { address: string }) {
  return (
    <>
      <AppHeader title="dentalBenefits" />
      <PdfViewPage state="shown" document={{ address }} title="DentalBenefits" />
    </>
  );
}
