import { testEveryPage, testSignIn } from './everyPageForTest';

testEveryPage('emil');
testSignIn('emil');
