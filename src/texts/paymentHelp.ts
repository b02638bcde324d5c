import type { ByKind } from './law';

/** A card at the bottom of the payment center. */
interface FooterText {
  header: string;
  description: string;
  link: string;
}

type Footer = readonly [locations: FooterText, support: FooterText, otherWays: FooterText];

/** Help with paying premiums. Questions and answers have matching numbers. */
export interface PaymentHelpTexts {
  faqHeader: string;
  accordionHeader1: string;
  accordionContent_1: string;
  accordionHeader2: string;
  accordionContent_2: string;
  accordionHeader3: string;
  accordionContent_3: string;
  accordionHeader4: string;
  /** What happens, and when, depends on the type of plan. */
  accordionContent_4: ByKind;
  accordionHeader5: string;
  accordionContent_5: string;
  accordionHeader6: string;
  accordionContent_6: string;
  accordionHeader7: string;
  accordionContent_7: string;
  accordionHeader8: string;
  accordionContent_8: string;

  footer: Footer;
  medicareFooter: Footer;
  /** Where premiums can be paid in person, and who to call about bills. */
  paymentLocationsLink: string;
  billingSupportPhone: string;
  /** The agency that deducts premiums from pensions. */
  pensionPremiumsLink: string;
}
