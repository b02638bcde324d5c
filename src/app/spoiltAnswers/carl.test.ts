import { testEveryPage, testSignIn } from './everyPageForTest';

testEveryPage('carl');
testSignIn('carl');
