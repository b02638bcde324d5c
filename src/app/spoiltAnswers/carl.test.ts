import { testEveryPage, testSignIn } from './everyPageForTest';

jest.setTimeout(180_000);
testEveryPage('carl');
testSignIn('carl');
