// The phone's notices on this page. A notice that leads out of the library follows the same rule as
// any other outside address.
import { allowOutsideTargets } from '../platform/native-notifications.ts';
import { classifyExternalUrl } from '../school/addresses.ts';

allowOutsideTargets((address) => classifyExternalUrl(address, location.href).allowed);
