import type { UnfinishedTranslationTable } from '#/i18n/TranslationTable';

export const translate: UnfinishedTranslationTable = {
  translation: {
    planning: 'Planificador',
    schedule: 'Horario',
    language: 'Idioma',
    english: 'Inglés',
    french: 'Francés',
    vietnamese: 'Vietnamita',
    spanish: 'Español',
    german: 'Alemán',
    unpaid_break: 'Descanso no remunerado',
    total: 'Total',
    cannot_work: 'No puedo trabajar',
    yesterday: 'Ayer',
    today: 'Hoy',
    today_short: 'Hoy',
    tomorrow: 'Mañana',
    shift: 'Turno',
    time_off: 'Tiempo libre',
    employee: 'Empleado',
    member: 'Miembro',
    timesheet: 'Hoja de horas',
    leave_request: 'Solicitud de licencia',
    leave: 'Licencia',
    claim: 'Reclamar',
    channel: 'Canal',
    announcement: 'Anuncio',
    position: 'Cargo',
    draft: 'Borrador',
    opening: 'Abierto',
    pending: 'Pendiente',
    awaiting_approval: 'Esperando aprobación',
    clockin: 'Marcar entrada',
    clockout: 'Marcar salida',
    start_break: 'Comenzar pausa',
    end_break: 'Finalizar pausa',
    unscheduled_shift: 'TURNO SIN PROGRAMAR',
    inbox: 'Inbox',
    team_shifts: 'Turnos del equipo',
    my_shifts: 'Mis turnos',
    term_description: 'Al continuar, aceptas ',
    our_terms_and_policies: 'nuestros términos y políticas',
    unavailable: 'No disponible',
    preferred_working_time: 'Preferido',
    join_code: 'Código de unión',
    manager: 'Gerente',
    shift_offer: 'Oferta de turno',
    shift_swap: 'Oferta de intercambio de turno',
    archive: 'Archivar',
    unarchive: 'Desarchivar',
    attendance_tracking: 'Seguimiento de asistencia',
    job_site: 'Sitio de trabajo',
    no: 'No',
    kiosk_pin_code: 'Código PIN del kiosco',
    public_holiday: 'Día festivo',
    chats: 'Chats',
    message_board: 'Message board',
    message_board_plural: 'Message boards',

    form: {
      validations: {
        string: {
          phone: {
            long: 'Por favor, ingresa un número de teléfono válido',
          },
        },
      },
    },

    flash_message: {
      success: {
        description: {
          added: '{{model}} agregado exitosamente',
          created: '{{model}} creado exitosamente',
          saved: '{{model}} guardado exitosamente',
          updated: '{{model}} actualizado exitosamente',
          deleted: '{{model}} eliminado',
          approved: '{{model}} aprobado',
          approved_plural: '{{model}} aprobados',
          rejected: '{{model}} rechazado',
          unlocked: '{{model}} desbloqueado exitosamente',
          submitted: '{{model}} enviado exitosamente',
          claimed: '{{model}} reclamado exitosamente',
          withdrawn: '{{model}} retirado',
          canceled: '{{model}} cancelado',
          confirmed: '{{model}} confirmado',
          finished: '{{model}} finalizado',
          published: '{{model}} publicado exitosamente',
          published_plural: '{{model}} publicados exitosamente',
          copied: '{{model}} copiado exitosamente',
          copied_plural: '{{model}} copiados exitosamente',
          invited: 'Invitación enviada',
          archived: '{{model}} archivado exitosamente',
          unarchived: '{{model}} desarchivado exitosamente',
          exported: '{{model}} exportado exitosamente',
        },
        message: 'Éxito',
      },
      error: {
        message: 'Error',
      },
    },

    datetime: {
      day: 'día',
      hour: 'hora',
      minute: 'minuto',
      second: 'segundo',
      day_names: {
        short: {
          sun: 'D',
          mon: 'L',
          tue: 'Ma',
          wed: 'Mi',
          thu: 'J',
          fri: 'V',
          sat: 'S',
        },
        full: {
          sun: 'Domingo',
          mon: 'Lunes',
          tue: 'Martes',
          wed: 'Miércoles',
          thu: 'Jueves',
          fri: 'Viernes',
          sat: 'Sábado',
        },
      },
    },

    relative_time: {
      now: 'Ahora',
      sec_ago: 'Hace {{count}} segundo',
      sec_ago_plural: 'Hace {{count}} segundos',
      min_ago: 'Hace {{count}} minuto',
      min_ago_plural: 'Hace {{count}} minutos',
      hour_ago: 'Hace {{count}} hora',
      hour_ago_plural: 'Hace {{count}} horas',
      day_ago: 'Hace {{count}} día',
      day_ago_plural: 'Hace {{count}} días',
      month_ago: 'Hace {{count}} mes',
      month_ago_plural: 'Hace {{count}} meses',
      year_ago: 'Hace {{count}} año',
      year_ago_plural: 'Hace {{count}} años',
    },

    relative_distance: {
      meter: '{{count}}m',
      meter_plural: '{{count}}m',
      kilometer: '{{count}}km',
      kilometer_plural: '{{count}}km',
    },

    shifts_schedule_screen: {
      filter: {
        with_position: '{{position}} {{shifts}}',
        with_states: '{{states}} {{shifts}}',
      },
      tour_text: 'Cómo programar en Norvik',
    },

    shift_details_screen: {
      from_kiosk: 'From Kiosk App',
      norvik_notices: 'Notas de Norvik',
    },

    walkthrough: {
      scheduler: {
        welcome: {
          title: 'Norvik Scheduler 🗓️',
        },
      },
      scheduler_availability: {
        welcome: {
          body: 'Mostramos aquí todas las solicitudes de permiso aprobadas, indisponibilidades y horarios de trabajo preferidos de tus empleados para facilitar la creación de horarios para tu equipo.',
        },
        leave: {
          title: 'En Permiso',
        },
        preferred: {
          title: 'Preferencia de Trabajo',
        },
        unavailable: {
          title: 'No Disponible',
        },
      },
      message_board: {
        instruction: {
          title: 'Message Boards 📨',
        },
      },
    },

    timeclock: {
      wifi: 'Wifi',
    },

    timesheets_screen: {
      empty: {
        button_description: '',
      },
      item: {
        manual: 'Manual',
      },
    },

    new_timesheet_screen: {
      multi_days_note: '{{fromDate}}, {{fromTime}} - {{toDate}}, {{toTime}}',
    },

    leaves_screen: {
      approve_all_confirmation: '¿Aprobar la(s) solicitud(es) de ausencia pendiente(s) arriba?',
      approve_all_confirmation_plural: '¿Aprobar las solicitudes de ausencia pendientes arriba?',
    },

    messages_screen: {
      manage_channel_description: '',
    },

    direct_messages_screen: {
      empty_state_desc: '',
    },

    today_tasks_screen: {
      filter_empty: {
        headline: '',
        body: '',
      },
    },

    task_lists_screen: {
      filter_empty: {
        headline: '',
        body: '',
      },
    },

    home_screen: {
      get_started_steps: {
        instruction: {
          workspace_details: {
            content:
              'Estoy aquí para ayudarte a configurar la programación de tu equipo. Toca a continuación para comenzar 👇',
          },
          try_web_app: 'Experimenta la funcionalidad completa en la versión de escritorio en {{- webAppUrl}}',
        },
      },
    },

    workspace_screen: {
      rate_us: '¿Te gusta Norvik? ¡Califícanos!',
    },

    company_dashboard_screen: {
      filter_message: {
        default: '',
      },
    },

    app_tour: {
      timesheets: {
        description:
          'Norvik registra automáticamente y de forma segura las hojas de horas de los empleados. Verifica, edita y aprueba las hojas de horas para una nómina precisa.',
      },
    },

    book_a_demo: {
      button: 'Reservar\nahora',
    },

    product_tour_screen: {
      title: 'Cómo funciona',
    },

    welcome_screen: {
      slide1: {
        content:
          'Despídete de los horarios en papel y las hojas de cálculo manuales.###Crea horarios en tu teléfono y notifica a tu equipo al instante.',
      },
      home: {
        title: 'Facilita el trabajo por turnos',
        content:
          'Programa, conecta y gestiona a tu equipo en una sola aplicación.\nEn cualquier lugar. En cualquier momento.',
      },
      slide2: {
        title: 'Facilita el seguimiento de horas de trabajo',
        content:
          'Los empleados fichan su entrada y salida usando sus teléfonos.###Las horas de trabajo se registran con precisión para un correcto cálculo de nómina.',
      },
      slide3: {
        title: 'Mantén a tu equipo actualizado',
      },
      slide4: {
        title: 'Hagan más juntos',
        content:
          'Envía horarios, turnos y tareas\ndirectamente a los teléfonos del personal.###Todos saben en qué deben trabajar, cuándo y dónde.',
      },
    },

    sign_up_welcome_screen: {
      sub_title: '',
    },

    sign_up_business_new_workspace_screen: {
      title: '¡Hola, {{name}}! 🎉',
    },

    sign_up_employee_congrats_screen: {
      callout_approved: '',
    },

    sign_in_verification_screen: {
      sub_title_phone:
        'Por favor, introduce el código OTP que hemos enviado a {{phoneNumber}}. El OTP es válido por 30 minutos',
      sub_title_email:
        'Por favor, introduce el código OTP que hemos enviado a {{email}}. El OTP es válido por 30 minutos',
    },

    select_workspace_screen: {
      greeting: '¡Hola!',
      greeting_with_user: '¡Hola, {{currentUserName}}!',
    },

    language_screen: {
      change_language_confirmation: 'La aplicación se recargará para que el cambio surta efecto.',
    },

    delete_account_screen: {
      desc2: 'Para eliminar tu cuenta, envía una solicitud a nuestro equipo de soporte. ',
    },

    about_screen: {
      legal: 'Legal',
    },

    company_management_screen: {
      general: {
        title: 'General',
      },
    },

    share_join_code_screen: {
      enable_description:
        'Los miembros del equipo pueden usar el código para unirse a la cuenta de tu equipo',
      require_approval_description:
        'Los miembros del equipo necesitan tu aprobación para unirse a la cuenta de tu equipo',
      warning:
        '⚠️ Si ya ha agregado miembros del equipo sin direcciones de correo electrónico, los empleados recién incorporados pueden seleccionar a estos miembros del equipo existentes para completar la configuración de su cuenta.\n\n',
    },

    get_started_steps_screen: {
      add_your_team_screen: {
        sample_data_note: 'Hemos añadido algunos empleados de muestra para ti. ',
        join_code: ' Alternativamente, puedes agregar miembros utilizando los métodos a continuación.',
      },
      build_your_first_schedule_screen: {
        published_success: 'Turno publicado exitosamente',
      },
    },

    welcome_note_owner: {
      welcome: 'Bienvenido a Norvik',
    },
  },
};
