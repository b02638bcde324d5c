import { PdfViewPage } from '@/components/files/PdfViewPage';
import { AppHeader } from '@/components/page/AppHeader';

/** The plan's document about dental care, which can be read and saved. */
export default function DentalBenefitsDetails({ address }: { address: string }) {
  return (
    <>
      <AppHeader title="dentalBenefits" />
      <PdfViewPage state="shown" document={{ address }} title="DentalBenefits" />
    </>
  );
}
