/** The checksum by which the service recognises a file that it already stores. */
export async function calcCrc32(data: Blob): Promise<number> {
  const table = getTable();
  let crc = 0xffffffff;
  for (const byte of new Uint8Array(await data.arrayBuffer()))
    crc = table[(crc ^ byte) & 0xff]! ^ (crc >>> 8);
  return (crc ^ 0xffffffff) >>> 0;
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
