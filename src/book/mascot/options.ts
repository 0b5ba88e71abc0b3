export interface MascotOptions {
  /** Milliseconds from the opening of the book to the greeting. */
  welcomeAfter?: number;
}
