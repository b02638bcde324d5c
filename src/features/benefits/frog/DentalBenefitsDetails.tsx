import { AppHeader } from '@/components/AppHeader';
import { PdfViewPage } from '@/components/PdfViewPage';

/** The plan's paper about teeth, to read and to save. */
export default function DentalBenefitsDetails({ address }: { address: string }) {
  return (
    <>
      <AppHeader title="dentalBenefits" />
      <PdfViewPage state="shown" document={{ address }} title="DentalBenefits" />
    </>
  );
}
