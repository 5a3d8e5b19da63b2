const PART_SIZE = 256 * 1024;

/** The checksum by which the service recognises a file that it already stores. A long film is read in parts. */
export async function calcCrc32(data: Blob): Promise<number> {
  const table = getTable();
  let crc = 0xffffffff;
  for (let start = 0; start < data.size; start += PART_SIZE) {
    const part = await data.slice(start, start + PART_SIZE).arrayBuffer();
    const bytes = new Uint8Array(part);
    // Counted, because the phone's engine takes several times as long with an iterator.
    for (let index = 0; index < bytes.length; index += 1) {
      crc = table[(crc ^ bytes[index]!) & 0xff]! ^ (crc >>> 8);
    }
    await letOthersRun();
  }
  return (crc ^ 0xffffffff) >>> 0;
}

/** The app answers the member's fingers meanwhile. While it is in the background, a phone holds all timers. */
function letOthersRun(): Promise<void> {
  return new Promise((resolve) => {
    if (typeof requestIdleCallback === 'function') requestIdleCallback(() => resolve(), { timeout: 50 });
    else setTimeout(resolve, 0);
  });
}

let storedTable: Uint32Array | undefined;

function getTable(): Uint32Array {
  storedTable ??= Uint32Array.from({ length: 256 }, (_, byte) => {
    let entry = byte;
    for (let bit = 0; bit < 8; bit += 1) entry = entry & 1 ? (entry >>> 1) ^ 0xedb88320 : entry >>> 1;
    return entry;
  });
  return storedTable;
}
