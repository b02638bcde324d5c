/** The pages that the home screen's quick links open. */
export interface DestinationTexts {
  myZerozuzSubHeader: string;
  virtualZerozuz: string;
  /** What a page is good for, under the key that opens it. */
  [description: `${string}Desc`]: string;
}
