// Badges over the shelf for the activities that the teacher has opened for the class group.

export async function updateExtraActivityBadge(groupKey: string): Promise<void> {
  void groupKey;
}

export function removeExtraActivityBadges(): void {}
