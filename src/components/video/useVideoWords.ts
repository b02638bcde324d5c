import { useTranslated } from '@/member/useLanguage';

const english = {
  opensVideo: 'Opens the video',
  progressBar: 'Progress bar',
  play: 'Play',
  pause: 'Pause',
  skipBack: 'Back 15 seconds',
  skipOn: 'Forward 15 seconds',
  previousVideo: 'Previous video',
  nextVideo: 'Next video',
  fullScreen: 'Full screen',
  showControls: 'Show the controls',
};

const spanish: typeof english = {
  opensVideo: 'Abre el video',
  progressBar: 'Barra de progreso',
  play: 'Reproducir',
  pause: 'Pausar',
  skipBack: 'Atrás 15 segundos',
  skipOn: 'Adelante 15 segundos',
  previousVideo: 'Video anterior',
  nextVideo: 'Video siguiente',
  fullScreen: 'Pantalla completa',
  showControls: 'Mostrar los controles',
};

export const useVideoWords = () => useTranslated(english, spanish);
