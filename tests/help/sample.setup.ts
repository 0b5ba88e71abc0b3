// The sample school is made once, before many test files open their own copy of it.
import { prepareSample } from '../../server/database.ts';

export default async function setup(): Promise<void> {
  await prepareSample();
}
