import '@/native/signIn/cameBack';
import { registerRootComponent } from 'expo';
import { HeadlessCheck } from '@/app/HeadlessCheck';
import LoginContainer from '@/features/login/LoginContainer';
import { atHand } from '@/native/page/useCode';
import '@/native/device/fonts';
import '@/native/page/pageLeft';
import '@/native/page/sharedCode';
import { SIGNED_OUT } from '@/app/routes';

// The first page is part of the app's own code. All others load when they open.
atHand(LoginContainer, SIGNED_OUT.login);

registerRootComponent(HeadlessCheck);
