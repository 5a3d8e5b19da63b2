export function impact() {}
