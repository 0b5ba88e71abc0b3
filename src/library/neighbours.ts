// The layout inspector puts its start here when its module loads; the home page does without it.

export interface HomeNeighbours {
  _hudConfigInitForAdmin(): void;
}

export const neighbours: Partial<HomeNeighbours> = {};
