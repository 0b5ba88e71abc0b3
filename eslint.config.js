/*
 * Takes the recommended JavaScript, TypeScript and Astro rules as a base and adds two rule sets of
 * the project for the sources in src. Later entries win over earlier ones, so the order matters.
 */
import js from '@eslint/js';
import astro from 'eslint-plugin-astro';
import { defineConfig, globalIgnores } from 'eslint/config';
import ts from 'typescript-eslint';
import { floorsRule } from './tools/lint/floors.ts';
import { oldPhoneRules } from './tools/old-phones.ts';

export default defineConfig([
  globalIgnores(['dist', '**/.astro', '.data', 'public', 'node_modules']),
  js.configs.recommended,
  ts.configs.recommended,
  astro.configs.recommended,
  { rules: { 'no-undef': 'off' } },
  {
    files: ['src/**/*.{ts,astro}'],
    plugins: { house: { rules: { floors: floorsRule } } },
    rules: { 'house/floors': 'error' },
  },
  { files: ['src/**/*.{ts,astro}'], ignores: ['**/*.test.ts'], rules: oldPhoneRules },
]);
