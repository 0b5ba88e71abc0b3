/** "full" when everything ships inside the phone's application; "lite-shell" fetches the books. */
export const bundleMode = (): string =>
  document
    .querySelector<HTMLMetaElement>('meta[name="klv-mobile-bundle-mode"]')
    ?.content.trim()
    .toLowerCase() ?? '';
