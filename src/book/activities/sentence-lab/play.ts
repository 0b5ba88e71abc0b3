/*
 * Hooks `playLab` up through `wake` for the 'sentence-lab' activity type.
 */
import { wake } from '../wake.ts';
import { playLab } from './lab.ts';

wake('sentence-lab', playLab);
