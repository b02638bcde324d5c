import { registerRootComponent } from 'expo';
import { maybeCompleteAuthSession } from 'expo-web-browser';
import { HeadlessCheck } from '@/app/HeadlessCheck';
import '@/native/sharedCode';
// The first page comes with the app itself, all others when they open.
import '@/features/login/LoginContainer';
import '@/features/login/LoginScreen';

// In a browser the provider's window comes back to this same page: it hands its answer over and closes.
if (maybeCompleteAuthSession().type !== 'success') registerRootComponent(HeadlessCheck);
