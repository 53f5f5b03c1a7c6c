import { useThree } from '@react-three/fiber';
import { useEffect, useState } from 'react';
import { SRGBColorSpace, Texture } from 'three';
import { loadImage } from '../../looks/load-image.ts';

/** The picture of a data URL once it has loaded; none without a URL or when it can't be read. */
export function usePicture(url: string | undefined): Texture | undefined {
  const invalidate = useThree((state) => state.invalidate);
  const [texture, setTexture] = useState<Texture>();
  useEffect(() => {
    if (!url) return;
    const picture = new Texture();
    picture.colorSpace = SRGBColorSpace;
    let left = false;
    loadImage(url).then(
      (image) => {
        if (left) return;
        picture.image = image;
        picture.needsUpdate = true;
        setTexture(picture);
        invalidate();
      },
      () => {}, // The robot is shown without it.
    );
    return () => {
      left = true;
      picture.dispose();
      setTexture(undefined);
    };
  }, [url, invalidate]);
  return texture;
}
