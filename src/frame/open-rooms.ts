// The rooms of the library that a reader can enter today. A tab or a menu entry that leads to any
// other stays out of sight: whoever opens a room adds its name here, and the way to it appears.

export type Room = 'games';

const openRooms: readonly Room[] = [];

export const isRoomOpen = (room: Room): boolean => openRooms.includes(room);
