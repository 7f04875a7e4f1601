let known: boolean | undefined;

function drawsInColour(): boolean {
  const pen = document.createElement('canvas').getContext('2d');
  if (!pen) return false;
  pen.font = '20px sans-serif';
  pen.fillText('🇲🇽', 0, 20);
  // Letters and empty boxes come out in the pen's black; this flag has red in it.
  return pen.getImageData(0, 0, 32, 24).data.some((value, index) => index % 4 === 0 && value > 128);
}

/** Whether flags can be shown: they are characters, for which many computers have no picture. */
export function canDrawFlags(): boolean {
  known ??= drawsInColour();
  return known;
}
