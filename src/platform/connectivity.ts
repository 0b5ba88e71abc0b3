// The door to the device's network. A page that imports it publishes the state as the event
// `klv-connectivity-change` and as `data-klv-online`; in the shell its outside requests grow patient.
import { patientFetch, recoverMedia } from './network/patience.ts';
import {
  ensureOnline,
  followNetwork,
  getState,
  pingInternet,
  refreshStatus,
} from './network/state.ts';
import { isNative } from './shell.ts';

export { connectivityEvent, type ConnectivityState } from './network/state.ts';

export const connectivity = {
  __ready: true,
  getState,
  refreshStatus,
  ensureOnline,
  pingInternet,
  fetch: patientFetch(fetch.bind(globalThis)),
  isNativePlatform: isNative,
};

declare global {
  var KLVConnectivity: typeof connectivity | undefined;
}

if (typeof document !== 'undefined') {
  globalThis.KLVConnectivity = connectivity;
  globalThis.fetch = connectivity.fetch;
  Object.assign(globalThis, {
    __KLVConnectivityFetchPatched: true,
    __KLVConnectivityMediaPatched: true,
  });
  recoverMedia();
  followNetwork();
}
