export interface Place {
  readonly lat: number;
  readonly lon: number;
}

/** How far a city is from a place; what is nowhere is out of reach. */
export function getMiles(from: Place, city: object | null | undefined): number {
  if (!city || !('lat' in city) || !('lon' in city)) return Infinity;
  const toRadians = (degrees: unknown) => (Number(degrees) * Math.PI) / 180;
  const [lat, lon, otherLat, otherLon] = [from.lat, from.lon, city.lat, city.lon].map(toRadians);
  const chord =
    Math.sin((otherLat! - lat!) / 2) ** 2 +
    Math.cos(lat!) * Math.cos(otherLat!) * Math.sin((otherLon! - lon!) / 2) ** 2;
  return 7918 * Math.asin(Math.sqrt(chord));
}
