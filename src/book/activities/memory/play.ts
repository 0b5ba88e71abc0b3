/*
 * Starts the shared memory board for activities of type "memory".
 */
import { wake } from '../wake.ts';
import { playMemory } from './board.ts';

wake('memory', playMemory);
