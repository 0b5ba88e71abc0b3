// What the home page offers by name to scripts that are not part of its own modules, and what it
// calls by name when such a script is on the page.
import {
  getLibraryContext,
  getVisibleGroups,
  isGroupAccessible,
  setLibraryContext,
} from '../people/library-context.ts';
import { skipIntro } from './entrance/intro.ts';
import { updateDashFooterSchool } from './menu/dash-footer.ts';
import {
  closeSchoolSwitchModal,
  openSchoolSwitchModal,
  switchAdminSchool,
} from './menu/school-switch.ts';
import {
  _showDashItems,
  _syncChatBadge,
  closeDash,
  openDash,
  toggleDash,
} from './menu/side-menu.ts';
import { currentSerie, notifyAppNavigationChange } from '../frame/navigation.ts';
import {
  ensureLandingVisible,
  goBack,
  isContentScreenVisible,
  isLandingScreenVisible,
} from './screens.ts';
import { startBgMusic } from './settings/music.ts';
import {
  closeSettingsPanel,
  isSettingsPanelOpen,
  openSettingsPanel,
  resetSettingsPanel,
} from './settings/panel.ts';
import { resetBookAvailabilityState, updateAvailability } from './shelf/availability.ts';
import { selectSerie } from './shelf/shelf.ts';

const offered = {
  getLibraryContext,
  setLibraryContext,
  getVisibleGroups,
  isGroupAccessible,
  selectSerie,
  goBack,
  ensureLandingVisible,
  isLandingScreenVisible,
  isContentScreenVisible,
  notifyAppNavigationChange,
  updateAvailability,
  resetBookAvailabilityState,
  updateDashFooterSchool,
  startBgMusic,
  openSettingsPanel,
  closeSettingsPanel,
  isSettingsPanelOpen,
  resetSettingsPanel,
  openDash,
  closeDash,
  toggleDash,
  _showDashItems,
  _syncChatBadge,
  openSchoolSwitchModal,
  closeSchoolSwitchModal,
  switchAdminSchool,
  skipIntro,
};

type Offered = typeof offered;

declare global {
  interface Window extends Offered {
    readonly currentSerie: string;
    /** The browser's offer to install the library; only where it can be installed. */
    hidePwaMsg?: () => void;
    maybShowPwaMsg?: () => void;
    triggerPwaInstall?: () => Promise<void>;
    /** Updates; only inside the phone shell. */
    openPendingAppUpdate?: () => Promise<unknown>;
    syncSettingsUpdateSection?: () => Promise<void>;
  }
}

export function publishPageGlobals(): void {
  Object.assign(window, offered);
  Object.defineProperty(window, 'currentSerie', { get: () => currentSerie });
}
