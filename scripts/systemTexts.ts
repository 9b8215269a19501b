import type { AppLocale } from '../app/translations';

/** Why the app asks for something, as iOS says it in its own dialogs. */
export const systemTexts = {
  en: {
    camera: 'Tovima uses the camera to add photos to your ideas, actions and findings.',
    microphone: 'Tovima listens when you speak a message to support in place of typing it.',
    photos: 'Tovima opens your photos so that you can add them to your ideas and actions.',
    tracking: 'Tovima learns from how the app is used to make it better.',
  },
  de: {
    camera: 'Mit der Kamera fügen Sie Ihren Ideen und Befunden Fotos hinzu.',
    microphone: 'So können Sie Nachrichten an den Support sprechen, statt sie zu tippen.',
    photos: 'So können Sie Ihren Ideen und Befunden eigene Fotos hinzufügen.',
    tracking: 'Tovima lernt daraus, wie die App genutzt wird, und wird dadurch besser.',
  },
  es: {
    camera: 'Tovima usa la cámara para agregar fotos a tus ideas, correcciones y hallazgos.',
    microphone: 'Tovima usa el micrófono para que puedas dictar mensajes a soporte.',
    photos: 'Tovima abre tus fotos para que puedas agregarlas a tus ideas y correcciones.',
    tracking: 'Tovima aprende de cómo se usa la app para mejorarla.',
  },
  fr: {
    camera: 'Tovima utilise l’appareil photo pour illustrer vos idées et vos constatations.',
    microphone:
      'Tovima utilise le micro pour que vous puissiez dicter vos messages à l’assistance.',
    photos:
      'Tovima ouvre vos photos pour que vous puissiez les ajouter à vos idées et à vos constatations.',
    tracking: 'Tovima observe comment l’application est utilisée afin de l’améliorer.',
  },
  it: {
    camera: 'Tovima usa la fotocamera per aggiungere foto a idee, azioni rapide e risultati.',
    microphone: 'Tovima usa il microfono per dettare i messaggi all’assistenza.',
    photos: 'Tovima apre le tue foto per aggiungerle a idee e azioni rapide.',
    tracking: 'Tovima impara da come viene usata l’app per migliorarla.',
  },
  ja: {
    camera: '改善案などに写真を追加するためにカメラを使用します。',
    microphone: 'サポートへのメッセージを音声で入力するためにマイクを使用します。',
    photos: '改善案などに写真を追加するためにアクセスします。',
    tracking: 'アプリの使われ方を知り、改善に役立てます。',
  },
  ko: {
    camera: '아이디어와 발견 항목에 사진을 추가하기 위해 카메라를 사용합니다.',
    microphone: '고객 지원에 보낼 메시지를 음성으로 입력하기 위해 마이크를 사용합니다.',
    photos: '아이디어와 발견 항목에 사진을 추가하기 위해 사진에 접근합니다.',
    tracking: '앱이 어떻게 쓰이는지 파악하여 개선하는 데 활용합니다.',
  },
  pt: {
    camera: 'O Tovima usa a câmera para adicionar fotos às suas ideias, ações e achados.',
    microphone: 'O Tovima usa o microfone para que você possa ditar mensagens ao suporte.',
    photos: 'O Tovima abre suas fotos para que você possa adicioná-las às suas ideias e ações.',
    tracking: 'O Tovima aprende com o uso do app para melhorá-lo.',
  },
  ru: {
    camera: 'Камера нужна, чтобы добавлять фото к вашим идеям, действиям и находкам.',
    microphone: 'Микрофон нужен, чтобы диктовать сообщения в поддержку.',
    photos: 'Доступ нужен, чтобы добавлять ваши фото к идеям и действиям.',
    tracking: 'Мы смотрим, как используется приложение, чтобы сделать его лучше.',
  },
  tr: {
    camera: 'Fikirlerinize, eylemlerinize ve bulgularınıza fotoğraf eklemek için kamera gerekir.',
    microphone: 'Destek mesajlarınızı yazmak yerine söyleyebilmeniz için mikrofon gerekir.',
    photos: 'Fotoğraflarınızı fikirlerinize ve eylemlerinize ekleyebilmeniz için erişim gerekir.',
    tracking: 'Uygulamayı geliştirmek için nasıl kullanıldığına bakıyoruz.',
  },
  uk: {
    camera: 'Камера потрібна, щоб додавати фото до ваших ідей, дій і зауважень.',
    microphone: 'Мікрофон потрібен, щоб диктувати повідомлення до підтримки.',
    photos: 'Доступ потрібен, щоб додавати ваші фото до ідей і дій.',
    tracking: 'Ми дивимося, як використовують застосунок, щоб зробити його кращим.',
  },
  zu: {
    camera:
      'I-Tovima isebenzisa ikhamera ukuze ungeze izithombe emibonweni, ezenzweni nakulokho okutholile.',
    microphone: 'I-Tovima isebenzisa imakrofoni ukuze ukwazi ukukhuluma umyalezo oya kosizo.',
    photos: 'I-Tovima ivula izithombe zakho ukuze uzengeze emibonweni nasezenzweni zakho.',
    tracking: 'I-Tovima ifunda endleleni i-app esetshenziswa ngayo ukuze iyithuthukise.',
  },
} satisfies Record<AppLocale, Record<'camera' | 'microphone' | 'photos' | 'tracking', string>>;
