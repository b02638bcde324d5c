import { testEverySignedOutPage } from './everyPageForTest';

testEverySignedOutPage();
