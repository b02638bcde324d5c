import { registerRootComponent } from 'expo';
import { maybeCompleteAuthSession } from 'expo-web-browser';
import { HeadlessCheck } from '@/app/HeadlessCheck';
import LoginContainer from '@/features/login/LoginContainer';
import { atHand } from '@/module/Loaded';
import '@/native/fonts';
import '@/native/sharedCode';
import { SIGNED_OUT } from '@/app/routes';

// The first page comes with the app itself, all others when they open.
atHand(LoginContainer, SIGNED_OUT.login);

// In a browser the provider's window comes back to this same page: it hands its answer over and closes.
if (maybeCompleteAuthSession().type !== 'success') registerRootComponent(HeadlessCheck);
