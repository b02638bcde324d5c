import { linkedPages, testEveryPage } from './everyPageForTest';

testEveryPage('ada', linkedPages);
