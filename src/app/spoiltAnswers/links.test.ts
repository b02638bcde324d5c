import { linkedPages, testEveryPage } from './everyPageForTest';

jest.setTimeout(180_000);
testEveryPage('ada', linkedPages);
