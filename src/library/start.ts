// The home page's start, in order. Each step is a module of its own; a later step may rely on
// what an earlier one has put on the page.
import '../frame/preferences.ts';
import '../frame/native-notices.ts';
import { contextEvent, hydrateLibraryContextFromStorage } from '../people/library-context.ts';
import { startHeartbeat } from '../people/presence.ts';
import { renewForNextReader } from '../people/reader.ts';
import { ignoreDoubleClicks } from '../frame/double-click.ts';
import { announceHomeUsable } from '../frame/home.ts';
import { markMissingPictures, updateBookArtwork } from './artwork.ts';
import { resolveHomeSession } from './entrance/home-session.ts';
import { runLoadingScreen } from './entrance/loading-screen.ts';
import { startHistory } from './history/guard.ts';
import { offerNavigation } from './history/student-navigation.ts';
import { renderLandingBooks, updateLandingSchool } from './landing/landing.ts';
import { updateDashFooterSchool } from './menu/dash-footer.ts';
import { prepareSideMenu } from './menu/side-menu.ts';
import { publishPageGlobals } from './page-globals.ts';
import { prepareSettings } from './settings/panel.ts';
import { prepareBookModal } from './shelf/book-modal.ts';
import { prepareShelf } from './shelf/shelf.ts';

function paintSchool(): void {
  updateBookArtwork();
  updateLandingSchool();
  updateDashFooterSchool();
  renderLandingBooks();
}

/** Phones hold the library upright, where they let a page decide. */
function keepUpright(): void {
  const orientation = screen.orientation as
    (ScreenOrientation & { lock?: (to: string) => Promise<void> }) | undefined;
  orientation?.lock?.('portrait').catch(() => {});
}

renewForNextReader();
ignoreDoubleClicks();
publishPageGlobals();
markMissingPictures();

// The school on show, as far as this device knows it; every later change repaints the page.
window.addEventListener(contextEvent, paintSchool);
hydrateLibraryContextFromStorage();
paintSchool();
const uncovered = runLoadingScreen();

prepareShelf(uncovered);
prepareBookModal();

keepUpright();
prepareSettings(uncovered);
prepareSideMenu();
offerNavigation();
void resolveHomeSession(uncovered);
startHistory();
void uncovered.then(startHeartbeat);
void uncovered.then(announceHomeUsable);
