import { testEverySignedOutPage } from './everyPageForTest';

jest.setTimeout(180_000);
testEverySignedOutPage();
