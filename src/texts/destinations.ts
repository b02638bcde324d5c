/** The pages behind a quick link of the home. */
export interface DestinationTexts {
  myZerozuzSubHeader: string;
  virtualZerozuz: string;
  /** What a page is good for, under the key that leads to it. */
  [description: `${string}Desc`]: string;
}
