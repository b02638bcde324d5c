import { testEveryPage, testSignIn } from './everyPageForTest';

testEveryPage('ada');
testSignIn('ada');
