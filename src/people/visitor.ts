// Somebody who looks round a school's library without signing in. Her choice lasts as long as the tab.
import { session } from '../platform/store.ts';

const visitingKey = 'klv-visitante';
const schoolKey = 'klv-visitor-school';
const schoolNameKey = 'klv-visitor-school-name';

export const isVisitor = (): boolean => session.readText(visitingKey) === '1';

/** Empty where nobody has chosen one. */
export const visitorSchool = (): { slug: string; name: string } => ({
  slug: session.readText(schoolKey) ?? '',
  name: session.readText(schoolNameKey) ?? '',
});

/** False when this device can't keep the choice. */
export function rememberVisitor(schoolSlug: string, schoolName: string): boolean {
  session.writeText(schoolKey, schoolSlug);
  session.writeText(schoolNameKey, schoolName);
  return session.writeText(visitingKey, '1');
}

export const forgetVisitor = (): void =>
  session.remove(visitingKey, schoolKey, schoolNameKey, 'klv-school-lock');
