export function impact() {}

export function selectionTick() {}
