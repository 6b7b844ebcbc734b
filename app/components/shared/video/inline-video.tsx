import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { audioController } from '@/lib/audio/audio-controller';
import { applyAppAudioMode } from '@/lib/audio/audio-modes';
import { VideoView, type VideoViewHandle } from '@/platform/video-player';
import { useArticleVideo } from './use-article-video';
import { VideoControls } from './video-controls';

interface InlineVideoProps {
  src: string;
  authorized?: boolean;
}

/** A video that plays at once and fills its frame. The app's own sound rests for as long as it is there. */
export function InlineVideo({ src, authorized }: InlineVideoProps) {
  const video = useArticleVideo(src, { authorized });
  const view = useRef<VideoViewHandle>(null);
  const [fullscreen, setFullscreen] = useState(false);

  useEffect(() => {
    const release = audioController.holdForExternalMedia();
    return () => {
      release();
      applyAppAudioMode();
    };
  }, []);

  return (
    <View className="size-full bg-cover-shade">
      <VideoView
        ref={view}
        player={video.player}
        nativeControls={fullscreen}
        onFullscreenEnter={() => setFullscreen(true)}
        onFullscreenExit={() => setFullscreen(false)}
        style={fill}
      />
      <VideoControls
        video={video}
        onFullscreen={() => {
          // The platform's controls must be there before the picture grows.
          setFullscreen(true);
          requestAnimationFrame(() => view.current?.enterFullscreen());
        }}
      />
    </View>
  );
}

const fill = { width: '100%', height: '100%' } as const;
