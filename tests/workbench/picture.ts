/** A picture to wear: a ball in front of stripes. */
function paintPicture(): string {
  const canvas = document.createElement('canvas');
  canvas.width = canvas.height = 128;
  const context = canvas.getContext('2d')!;
  for (let stripe = 0; stripe < 8; stripe++) {
    context.fillStyle = stripe % 2 ? '#fef9c3' : '#f472b6';
    context.fillRect(0, stripe * 16, 128, 16);
  }
  context.fillStyle = '#7c3aed';
  context.arc(64, 64, 30, 0, 2 * Math.PI);
  context.fill();
  return canvas.toDataURL();
}

export const PICTURE = paintPicture();
