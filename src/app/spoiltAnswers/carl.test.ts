import { testEveryPage } from './everyPageForTest';

jest.setTimeout(180_000);
testEveryPage('carl');
